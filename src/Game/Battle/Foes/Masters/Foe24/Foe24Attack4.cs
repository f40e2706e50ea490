namespace Game.Battle;

/// <summary>
/// The kite flyer summons his copies at double speed. He stays in the air for at most <c>atkTime</c>, and the copies are gone
/// when he comes down.
/// </summary>
public sealed class Foe24Attack4 : Foe24Attack2
{
    protected override float Pace => 2;

    protected override float LongestHover => config.atkTime;

    public override void WillExit(State? next, bool disposed)
    {
        Dismiss();
        base.WillExit(next, disposed);
    }

    protected override void Dismiss()
    {
        if (_summonObj != null)
            enemy.removeSummonObject(_summonObj);
        _summonObj = null;
    }
}
