namespace Game.Battle;

// Books that fire chain lightning.

public sealed class BookSkill75() : BookSDLSkill(BookCue.CountedAttacks);
public sealed class BookSkill76() : BookSDLSkill(BookCue.Skill1);
public class BookSkill77() : BookSDLSkill(BookCue.Skill2);
public class BookSkill78() : BookSDLSkill(BookCue.Skill3);
public sealed class BookSkill99() : BookSDLSkill(BookCue.Attack, BookValue.FromACount);
public sealed class BookSkill100() : BookSDLSkill(BookCue.Skill1, BookValue.FromACount);
public sealed class BookSkill101() : BookSDLSkill(BookCue.Skill2, BookValue.FromACount);
public sealed class BookSkill102() : BookSDLSkill(BookCue.Skill3, BookValue.FromACount);
public sealed class BookSkill159() : BookSDLSkill(BookCue.Skill1);
public sealed class BookSkill160() : BookSDLSkill(BookCue.CountedAttacks);
public sealed class BookSkill173() : BookSDLSkill(BookCue.NormalCritical);
public sealed class BookSkill170 : BookSkill77;
public sealed class BookSkill171 : BookSkill78;

public sealed class BookSkill87() : BookWarningSDLSkill(BookCue.Attack);
public sealed class BookSkill88() : BookWarningSDLSkill(BookCue.Skill1);
public sealed class BookSkill89() : BookWarningSDLSkill(BookCue.Skill2);
public sealed class BookSkill90() : BookWarningSDLSkill(BookCue.Skill3);

/// <summary>Every hit of chain lightning does additional damage: a share of the hero's health.</summary>
public sealed class BookSkill116 : BookSkill
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.sdlSource)
            ps.changeReal(-bookData.finalRate * heroData.maxHealth);
    }
}

/// <summary>Like <see cref="BookSkill116"/> with a fixed share, and fires a chain itself.</summary>
public sealed class BookSkill135() : BookSDLSkill(BookCue.Skill1)
{
    public override void calRealChangeFinshByHurtParametersAction(UnitHurtParameters ps)
    {
        if (ps.sdlSource)
            ps.changeReal(-BookConfig.aRate * heroData.maxHealth);
    }
}

/// <summary>Fires a chain, and raises the damage of all chain lightning.</summary>
public sealed class BookSkill155() : BookSDLSkill(BookCue.Skill1)
{
    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        setProperty(BattleProperty.sdlDamageRate, BookConfig.aRate);
    }
}

/// <summary>Fires one chain at the first attack of each wave.</summary>
public sealed class BookSkill45() : BookSDLSkill(BookCue.Attack)
{
    private bool canAttack = true;

    public override void BattleObject_waveStartEvent() => canAttack = true;

    protected override bool AnswerCue(Foe? foe)
    {
        if (!canAttack || (foe ?? hero.findNearestTarget()) is not { } target)
            return false;

        canAttack = false;
        hero.createBullet(MakeChain(target, bookData.finalCount, 1));
        return true;
    }
}

/// <summary>Fires a chain at the foe that the third weapon skill hit.</summary>
public sealed class BookSkill67() : BookSDLSkill(BookCue.Skill3)
{
    protected override bool AnswerCue(Foe? foe)
    {
        if ((foe ?? hero.findNearestTarget()) is not { } target)
            return false;

        var chain = MakeChain(target, bookData.finalCount, 1);
        chain.locus!.targetUnit = target;
        chain.attackRate = BookConfig.aRate;
        hero.createBullet(chain);
        return true;
    }
}

/// <summary>Fires a small chain at every attack. It has no level and doesn't count as damage from a book.</summary>
public sealed class BookSkill6() : BookSDLSkill(BookCue.Attack)
{
    protected override bool AnswerCue(Foe? foe)
    {
        if ((foe ?? hero.findNearestTarget()) is not { } target)
            return false;

        var chain = MakeChain(target, BookConfig.aCount, 1);
        (chain.locus!.targetUnit, chain.locus.calSpeedByMoveTime) = (hero.findNearestTarget(), false);
        chain.catapult!.contactUnits.Clear();
        chain.hurtSources.Remove(UnitHurtSource.Book);
        (chain.critData, chain.bookSource) = (null, IC.NotFound);
        hero.createBullet(chain);
        return true;
    }
}
