namespace Game.Guide;

// Steps that wait for some time, for a window or for a touch.

/// <summary>Completes after the configured time.</summary>
public class DelayGuideStep : NPCGuideStep
{
    private const float UsualDelay = 0.5f;

    private float _currentDelay;

    protected override bool IsStuck => false;

    private float _delay => config.Time == 0 ? UsualDelay : config.Time;

    public override void StepProcess()
    {
        base.StepProcess();
        _currentDelay = 0;
    }

    protected override void ProcessUpdateStatus()
    {
        base.ProcessUpdateStatus();
        _currentDelay += config.IgnoreTimeScale ? Time.UnscaledDelta : GameDelta;
        if (_currentDelay >= _delay)
            HandlerStepComplete();
    }
}

/// <summary>Completes when the configured window is open.</summary>
public sealed class PopupCheckGuideStep : NPCGuideStep
{
    private const float Interval = 0.5f;

    private float _currentDelay;

    public override void StepProcess()
    {
        base.StepProcess();
        _currentDelay = 0;
    }

    protected override void ProcessUpdateStatus()
    {
        base.ProcessUpdateStatus();
        _currentDelay += GameDelta;
        if (_currentDelay < Interval)
            return;

        _currentDelay = 0;
        if (PopupManager.Instance.GetWindow(config.ResourceName) is Window { IsShowing: true })
            HandlerStepComplete();
    }
}

/// <summary>Ends the guide at the player's next touch, or when a window opens or closes.</summary>
public sealed class TouchGuideStep : NPCGuideStep
{
    private static readonly string[] Endings =
    [
        GuideNotification.GuideStepInTouchBlockButtonNotification, GuideNotification.PopupWindowOnHideNotification,
        GuideNotification.PopupWindowOnShowNotification,
    ];

    protected override bool IsStuck => false;

    public override void Start()
    {
        base.Start();
        foreach (var notification in Endings)
            Running.Hear(notification, _ => StepEnd());
    }

    public override void StepProcess()
    {
        base.StepProcess();
        OnTouch(UIRoot.Instance, StepEnd); // not the main screen: the overlay keeps all touches from it
    }
}
