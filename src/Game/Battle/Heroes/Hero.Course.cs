using Game.Battle.EquipmentSkills;
using Game.Battle.Foes;
using Game.Data.Chapters;
using Game.Meta.Records;

namespace Game.Battle.Heroes;

/// <summary>What the battle asks of the hero as it goes its way.</summary>
// TODO: hero
public partial class Hero
{
    /// <summary>A skill of his equipment took effect.</summary>
    public event Action<EquipmentSkill, ESkillEffectParameters>? eSkillEffectEvent;

    public HeroIns ins => (HeroIns)unitIns;

    /// <summary>May change what he wears now.</summary>
    public bool canToggle => true;

    public void prepareGame() { }

    public void startGame() { }

    public void stopGame() { }

    /// <summary>A new chapter begins for his equipment, too.</summary>
    public void startChapter(ISimpleChapterData chapterData) { }

    /// <summary>Stands there as if nothing had happened.</summary>
    public void triggerReset() => ins.recover();

    public override UnitInsParameters getUnitInsParameter() => new() { maxHealth = 1000, attack = 100 };

    public void triggerDeath()
    {
        battleObject.triggerHeroDeath();
        battleObject.triggerHeroDeathOver();
    }

    public void triggerReviveSkill() { }

    /// <summary>The stage marks him as he fights.</summary>
    public void triggeStageSignSkill() { }

    public void removeStageSkill() { }

    public void triggerESkillEffect(EquipmentSkill skill, ESkillEffectParameters parameters) => eSkillEffectEvent?.Invoke(skill, parameters);

    public void enterChangeBgState() { }

    public void enterChangeBg2State() { }

    public void enterBreakthroughState() { }

    public void enterResetState() => battleObject.enterResetOver();

    public void killEnemy(Foe enemy) { }

    public void setNextStateByAI(HealthUnit target) { }

    public void setNextStateNoTargetByAI() { }

    public Foe? findNearestTarget(IgnoreObject ignoreObj) => null;

    public TechIns? getTechIns(int key) => null;

    public void reloadByRecord(RecordHeroData recordHeroData) { }
}
