namespace LanternMarch;

/// <summary>Plain objects for reuse, the oldest first; makes more when it is empty.</summary>
public sealed class ObjectPool<T> where T : new()
{
    readonly Queue<T> pool = [];

    public ObjectPool(int initialCount)
    {
        for (var i = 0; i < initialCount; i++) pool.Enqueue(new T());
    }

    public T Get() => pool.TryDequeue(out var e) ? e : new T();
    public void Put(T e) => pool.Enqueue(e);
}

/// <summary>The same for a type that is known only while running.</summary>
public sealed class ObjectPoolT
{
    readonly Type objectType;
    readonly Queue<object> pool = [];

    public ObjectPoolT(Type t, int initialCount)
    {
        objectType = t;
        for (var i = 0; i < initialCount; i++) pool.Enqueue(CreateInstance());
    }

    public object CreateInstance() => Activator.CreateInstance(objectType)!;
    public object Get() => pool.TryDequeue(out var e) ? e : CreateInstance();
    public T? Get<T>() where T : class => Get() as T;
    public void Put(object e) => pool.Enqueue(e);
}

/// <summary>Objects for reuse, the newest first; makes a whole batch when it is empty.</summary>
public sealed class CGameObjectPool<T>
{
    readonly short count;
    readonly Func create_fn;
    readonly Stack<T> objects;

    public delegate T Func();

    public CGameObjectPool(short count, Func fn)
    {
        (this.count, create_fn, objects) = (count, fn, new Stack<T>(count));
        allocate();
    }

    public void allocate()
    {
        for (var i = 0; i < count; i++) objects.Push(create_fn());
    }

    public T pop()
    {
        if (objects.Count == 0) allocate();
        return objects.Pop();
    }

    public void push(T obj) => objects.Push(obj);
}
