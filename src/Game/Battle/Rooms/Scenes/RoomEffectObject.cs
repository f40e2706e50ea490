namespace Game.Battle;

/// <summary>A short effect in a scene. There are many, so those that have ended are used again.</summary>
public abstract class RoomEffectObject : UnitObject
{
    private int _status;
    private float _delay;
    private float _currentDelay;

    public RoomSceneObject sceneObject { get; set; } = null!;

    public SkeletonAnimation sa { get; protected set; } = null!;

    public bool isOver => status == RoomEffectStatus.Over;

    /// <summary>One of <see cref="RoomEffectStatus"/>.</summary>
    public int status
    {
        get => _status;
        set
        {
            if (_status == value)
                return;

            _currentDelay = 0;
            _status = value;
            if (value == RoomEffectStatus.Over)
            {
                sa.visible = false;
            }
            else if (value == RoomEffectStatus.Stay)
            {
                sa.setAlpha(1);
                sa.visible = true;
                _delay = sa.setAnimation(Animation, false);
            }
        }
    }

    protected abstract string Animation { get; }

    public override void update(float dt)
    {
        if (status != RoomEffectStatus.Stay)
            return;

        _currentDelay += dt;
        if (_delay <= _currentDelay)
            status = RoomEffectStatus.Over;
    }

    public override void stop()
    {
        sa.removeFromParent();
        unit = null!;
    }
}
