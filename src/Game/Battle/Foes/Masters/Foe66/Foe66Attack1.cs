namespace Game.Battle;

/// <summary>The sweeper's attacks begin with dashes, as in <see cref="Foe56Attack"/>.</summary>
public class Foe66Attack : DashVolleyAttack;

/// <summary>Gusts along marked ways. Each strike has its own numbered animations.</summary>
public class Foe66Attack1 : MarkedWaysAttack
{
    /// <summary>Only a strike that needs the last entry of the list does. A series without its extra strikes ends sooner.</summary>
    protected override bool KeepsLength => _currentCount >= config.Times.atkTimes.Count;

    public override void playAttackPrepareAnime() => Clock.Start(enemy.playAnime($"atkpre{_currentCount + 1}", false));

    public override void playAttackAnime() => Clock.Start(enemy.playAnime($"atk{_currentCount}", false));
}

public sealed class Foe66Attack2 : Foe66Attack1
{
    protected override float ShortBy => 1.5f;
}

/// <summary>Heaps of leaves burst around the hero.</summary>
public sealed class Foe66Attack5 : BoltGroupAttack
{
    protected override string ClosingAnime => "atk5-3";
}

/// <summary>Heaps of leaves burst under the hero.</summary>
public sealed class Foe66Attack6 : BoltSeriesAttack
{
    protected override string ClosingAnime => "atk5-3";
}
