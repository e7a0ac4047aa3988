namespace LanternMarch;

public abstract partial class UIObject
{
    /// <summary>What a screen is opened with, for screens whose class bears the name of their id: it opens that screen itself.</summary>
    public abstract class AParam<T> where T : UIObject
    {
        public virtual T? Open() => Open(UICanvas.main);
        public virtual T? Open(UICanvas? uiCanvas) => uiCanvas?.Open(typeof(T).Name, this) as T;

        /// <summary>On the canvas that the component stands on.</summary>
        public virtual T? Open(Component component) => Open(UICanvas.FindCanvas(component));
    }
}
