/*
 * Ties one SafeCoroutine to the life of a component: switching its object on can resume the run,
 * and destroying the component stops it. As the handle holds a single run, a new start ends the
 * one before.
 */
namespace LanternMarch;

/// <summary>Hosts one run of steps, and can take it up again when its object is switched on.</summary>
public sealed class MonoCoroutine : Component
{
    readonly SafeCoroutine run;

    public MonoCoroutine() => run = new SafeCoroutine(this);

    public bool recoverOnEnable { get; set; }
    public bool isRunning => run.isRunning;

    public static MonoCoroutine Create(SceneObject go, bool reuseExisted) =>
        reuseExisted && go.Find<MonoCoroutine>() is { } existing ? existing : go.Add<MonoCoroutine>();

    public Routine? StartMonoCoroutine(IEnumerator<Wait> coroutine, bool recoverOnEnable)
    {
        this.recoverOnEnable = recoverOnEnable;
        return run.Start(coroutine);
    }

    public void StopMonoCoroutine() => run.Stop();

    /// <summary>
    /// The loop ends only once Find gives nothing, so it relies on Destroy taking the component off
    /// at once.
    /// </summary>
    public static void DestroyAll(SceneObject go)
    {
        while (go.Find<MonoCoroutine>() is { } one) one.Destroy();
    }

    protected override void OnEnable()
    {
        if (recoverOnEnable) run.Resume();
    }

    protected override void OnDestroy() => run.Stop();
}
