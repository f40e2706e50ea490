namespace Game.Battle;

/// <summary>Shows a unit's health bar for a while after each hit.</summary>
public sealed partial class HealthShowObject : UnitObject
{
    private readonly PhaseClock clock = new();
    private HealthShowStatus _status;
    private bool _forceShow;
    private bool _disappear;

    /// <summary>The health bar.</summary>
    public UIObject? node { get; private set; }

    public HealthUnit? healthUnit { get; private set; }

    /// <summary>Seconds for which the bar is shown after a hit.</summary>
    public float showTime { get; set; } = 1.5f;

    /// <summary>Each assignment restarts the time.</summary>
    public HealthShowStatus status
    {
        get => _status;
        set
        {
            _status = value;
            clock.Start(showTime);
            updateShow();
        }
    }

    /// <summary>Whether the bar is always shown.</summary>
    public bool forceShow
    {
        get => _forceShow;
        set
        {
            _forceShow = value;
            updateShow();
        }
    }

    public override void start()
    {
        base.start();
        healthUnit = unit as HealthUnit;
        status = HealthShowStatus.None;
        healthUnit?.hideUIChangedEvent += OnHideUIChanged;
    }

    public override void update(float dt)
    {
        if (_status == HealthShowStatus.Stay && clock.Passed(dt))
            status = HealthShowStatus.None;
    }

    public override void stop()
    {
        healthUnit?.hideUIChangedEvent -= OnHideUIChanged;
        base.stop();
    }

    public void setNode(UIObject? node)
    {
        this.node = node;
        updateShow();
    }

    public void showStay() => status = HealthShowStatus.Stay;

    public void show() => forceShow = true;

    public void pop()
    {
        _forceShow = false;
        _disappear = false;
        status = HealthShowStatus.None;
    }

    public void push() => pop();

    public void updateShow()
    {
        node?.Visible = (_forceShow || _status == HealthShowStatus.Stay) && healthUnit is not { hideUI: true } && !_disappear;
    }

    private void OnHideUIChanged(bool hide) => updateShow();
}

public enum HealthShowStatus
{
    None = 0,

    /// <summary>The bar is shown for a while after a hit.</summary>
    Stay = 1,
}
