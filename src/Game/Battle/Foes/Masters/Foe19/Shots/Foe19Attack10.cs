namespace Game.Battle;

/// <summary>A random number of shots at the hero's feet, in an uneven rhythm.</summary>
public sealed class Foe19Attack10 : Foe19BaseShotAttack
{
    protected override Vector2 Place => Shots.TargetFoot;

    public override void prepare()
    {
        _atkCount = ((Foe19Attack10Config)config).counts.getRandomOne();
        base.prepare();
    }

    protected override int? EntryOf(int count) => _currentCount % count;
}
