using LanternMarch.DirizuroCommon;

namespace LanternMarch.UIData;

/// <summary>What a view model hands to a screen: plain values, texts and pictures, and what the screen's buttons call.</summary>
public interface IUIData;

/// <summary>A view model as the screens see it, through <see cref="UIDataIDEx"/>.</summary>
public interface IUIHandler
{
    void Init(UIDataInfo info);

    /// <summary>Adds a listener, which is called with the data whenever they change.</summary>
    void Opened(Call<IUIData?> refresh);
    void Closed(Call<IUIData?> refresh);

    /// <summary>Fills its data anew and pushes them to all who listen.</summary>
    void RefreshUI();
    void SetData(object? param);

    /// <summary>Fresh data; null while nobody listens.</summary>
    IUIData? GetData(object? param);
}
