using static Game.Battle.BattleProperty;

namespace Game.Battle;

/// <summary>Holds a second property beside the first.</summary>
public abstract class BookPairSkill(string held, string? flash = null, BookValue? value = null)
    : BookPropertySkill(held, flash, value)
{
    public override void addProperty()
    {
        base.addProperty();
        AddSecond();
    }

    protected abstract void AddSecond();
}

/// <summary>Attack, paid for with health.</summary>
public sealed class BookSkill25() : BookPairSkill(AttackRate, BookAura.Might)
{
    protected override void AddSecond() => setProperty(HealthRate, -BookConfig.aRate);
}

/// <summary>Health, paid for with attack.</summary>
public sealed class BookSkill144() : BookPairSkill(HealthRate)
{
    protected override void AddSecond() => setProperty(AttackRate, -BookConfig.aRate);
}

/// <summary>Dodge, and a multiple of the dodge that the player's growth gives.</summary>
public sealed class BookSkill132() : BookPairSkill(Dodge, BookAura.Nimble, BookValue.ARate)
{
    protected override void AddSecond() =>
        setProperty(Dodge, hero.getPropertyBySource(Dodge, BattlePropertySource.Education) * bookData.finalMul, "book132extra");
}

/// <summary>Critical hits come more often and hurt more.</summary>
public sealed class BookSkill137() : BookPairSkill(CritChance, BookAura.Keen)
{
    protected override void AddSecond() => setProperty(CritDamageRate, BookConfig.aMul);
}

/// <summary>Attack, and stronger chain lightning.</summary>
public sealed class BookSkill162() : BookPairSkill(AttackRate, value: BookValue.ARate1)
{
    protected override void AddSecond() => setProperty(sdlDamageRate, bookData.finalRate);
}

/// <summary>Falling swords mark more and hurt more.</summary>
public sealed class BookSkill174() : BookPairSkill(ljSignCount, value: BookValue.Count)
{
    protected override void AddSecond() => setProperty(ljDamageRate, BookConfig.aRate);
}

/// <summary>Launches hurt more and take more foes along.</summary>
public abstract class BookHeavyLaunchSkill() : BookPairSkill(HitFlyDamage)
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        hero.hitflyAnimeCount++;
        Scope.Defer(() => hero.hitflyAnimeCount--);
    }

    protected override void AddSecond() => setProperty(HitFlyCount, BookConfig.aCount);
}

public sealed class BookSkill55 : BookHeavyLaunchSkill;
public sealed class BookSkill154 : BookHeavyLaunchSkill;
