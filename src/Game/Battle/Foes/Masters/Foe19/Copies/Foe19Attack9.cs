namespace Game.Battle;

/// <summary>All copies shoot at the ground ahead of the foremost of them. Their arrows come down one after the other.</summary>
public sealed class Foe19Attack9 : Foe19BaseCopyAttack
{
    public new Foe19Attack9Config config => (Foe19Attack9Config)base.config;

    protected override float LandingY => Shots.TargetFoot.Y;

    protected override bool TakeAim()
    {
        Origin = CopiesX.Average() < Shots.TargetFoot.X ? (CopiesX.Max(), 1) : (CopiesX.Min(), -1);
        return true;
    }

    protected override Bullet? createBullet()
    {
        var con = config.bulletConfig.Cycled(_currentCount)!;
        var extraTime = _currentCount == 0 ? config.indexDelay * enemyData.foeIndex : 0;
        var offset = config.bulletPos[_bulletSeq.Cycled(Math.Max(enemyData.atkIndex, 0))];
        return Shots.Put(con, PlaceOf(offset), data => data.warningTime = con.warningTime + extraTime);
    }
}
