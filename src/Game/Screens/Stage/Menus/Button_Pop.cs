namespace LanternMarch.UIStage;

/// <summary>Lets the button on its object lead to a screen, or open a menu.</summary>
public sealed partial class Button_Pop : Component
{
    Pan_Stage? _pan_stage;
    bool isClicked;

    public BTN_POPS Btn_ID { get; set; }
    public Button button { get; private set; }

    /// <summary>Shown while the button's menu is open.</summary>
    public SceneObject? _sp_target { get; set; }

    /// <summary>Toggled by each click.</summary>
    public bool IsClicked
    {
        get => isClicked;
        set
        {
            isClicked = value;
            _sp_target?.SetActive(value);
        }
    }

    protected override void Build()
    {
        button = Object.GetAdd<Button>();
        button.Clicked += _OnClick;
    }

    protected override void OnEnable() => IsClicked = false;

    public void SetPanel(UIObject pan) => _pan_stage = pan as Pan_Stage;
    public void SetButtonOnOff(bool isOn) => button.Interactable = isOn;

    void _OnClick()
    {
        if (Logic_Samsara.In.isSamsaraProcessing) return;
        Lead();
        IsClicked = !isClicked;
        _pan_stage?.OnClick(Btn_ID);
    }
}
