namespace Game.Battle;

/// <summary>Only the copies that the pattern names shoot, each after a pause of its own. The others only stand there.</summary>
public sealed class Foe19Attack12 : Foe19BaseCopyAttack
{
    public new Foe19Attack12Config config => (Foe19Attack12Config)base.config;

    protected override float LandingY => battleObject.edge.moveRect.Center.Y;

    protected override float AimDelay => config.delays.Cycled(Entry);

    private int Entry => _bulletSeq.Cycled(enemyData.foeIndex);

    protected override bool TakeAim()
    {
        Origin = (CopiesX.Average(), Shots.Side);
        return _bulletSeq.Contains(enemyData.foeIndex);
    }

    protected override Bullet? createBullet() =>
        Shots.Put(config.bulletConfig.Cycled(Entry)!, PlaceOf(config.bulletPos.Cycled(Entry)), data =>
        {
            data.warningTime = config.warningTimes.Cycled(Entry);
            data.aimTime = config.aimTimes.Cycled(Entry);
        });
}
