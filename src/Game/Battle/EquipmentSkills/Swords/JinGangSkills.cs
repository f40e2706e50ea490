namespace Game.Battle;

/// <summary>Cuts that fly straight ahead. In the JinGang form they look different, and their smithing counts for more.</summary>
public class EquipmentSkill24019 : EquipmentSkillByMore
{
    protected bool StruckAsJinGang => _ps is { isJinGang: true };

    protected virtual double JinGangRate => skillIns.instance.rateBySmith;

    protected virtual int JinGangSigns => 0;

    public override void triggerEffect()
    {
        var shot = ShotFrom(hero.footCenter, RadianOf(Forward));
        shot.ani = StruckAsJinGang ? "skill2" : "skill1";
        shot.signCount += StruckAsJinGang ? JinGangSigns : 0;
        hero.createBullet(shot);
    }

    public override void updateAttackRate(IHurtParameters parameters, double damageRate = 1) =>
        updateAttackRateByRate(parameters, damageRate, SkillConfig.attackRate + (StruckAsJinGang ? JinGangRate : 0));
}

/// <summary>The same cuts, which in the JinGang form also do more damage and leave more signs.</summary>
public sealed class EquipmentSkill24020 : EquipmentSkill24019
{
    protected override double JinGangRate => SkillConfig.rate1 + base.JinGangRate;

    protected override int JinGangSigns => SkillConfig.count1;
}

public sealed class EquipmentSkill24021 : EquipmentSkill6;
