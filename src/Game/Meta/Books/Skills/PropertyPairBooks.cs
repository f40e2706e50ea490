using static Game.Battle.BattleProperty;

namespace Game.Battle;

/// <summary>Changes a second property as well.</summary>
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

/// <summary>Raises the attack and lowers the health.</summary>
public sealed class BookSkill25() : BookPairSkill(AttackRate, BookAura.Might)
{
    protected override void AddSecond() => setProperty(HealthRate, -BookConfig.aRate);
}

/// <summary>Raises the health and lowers the attack.</summary>
public sealed class BookSkill144() : BookPairSkill(HealthRate)
{
    protected override void AddSecond() => setProperty(AttackRate, -BookConfig.aRate);
}

/// <summary>Raises dodge by a fixed value and by a multiple of the dodge that comes from outside the battle.</summary>
public sealed class BookSkill132() : BookPairSkill(Dodge, BookAura.Nimble, BookValue.ARate)
{
    protected override void AddSecond() =>
        setProperty(Dodge, hero.getPropertyBySource(Dodge, BattlePropertySource.Education) * bookData.finalMul, "book132extra");
}

/// <summary>Raises critical chance and critical damage.</summary>
public sealed class BookSkill137() : BookPairSkill(CritChance, BookAura.Keen)
{
    protected override void AddSecond() => setProperty(CritDamageRate, BookConfig.aMul);
}

/// <summary>Raises the attack and the damage of chain lightning.</summary>
public sealed class BookSkill162() : BookPairSkill(AttackRate, value: BookValue.ARate1)
{
    protected override void AddSecond() => setProperty(sdlDamageRate, bookData.finalRate);
}

/// <summary>Raises the marks and the damage of falling swords.</summary>
public sealed class BookSkill174() : BookPairSkill(ljSignCount, value: BookValue.Count)
{
    protected override void AddSecond() => setProperty(ljDamageRate, BookConfig.aRate);
}

/// <summary>Launches do more damage and take more foes.</summary>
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
