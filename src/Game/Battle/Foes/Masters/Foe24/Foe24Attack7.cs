namespace Game.Battle;

/// <summary>Swoops in an uneven rhythm. Each has a speed and times of its own.</summary>
public sealed class Foe24Attack7 : Foe24Attack1
{
    private float _speed;

    public new Foe24Attack7Config config => (Foe24Attack7Config)base.config;

    protected override float SwoopSpeed => _speed;

    public override void runPrepareAction()
    {
        _speed = config.speeds.Cycled(_currentCount);
        BeginFirmWindUp();
        WindUp(config.prepareTimes.Cycled(_currentCount));
        WarnAhead(Capped(config.warningTimes.Cycled(_currentCount)), attackRange);
    }
}
