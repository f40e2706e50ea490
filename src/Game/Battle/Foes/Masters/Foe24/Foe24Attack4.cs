namespace Game.Battle;

/// <summary>A call at double speed. He hovers for at most <c>atkTime</c>, and his copies go when he comes down.</summary>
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
