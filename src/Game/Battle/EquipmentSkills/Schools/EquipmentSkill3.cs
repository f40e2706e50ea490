namespace Game.Battle;

/// <summary>Third skill of fist weapons: a volley on the struck foe, or on the next one in front once he has fallen.</summary>
public class EquipmentSkill3 : EquipmentSkillByAimedCasts
{
    protected override Foe? FindTarget() => hero.findFrontTargetByFaceDirection(AnyFoe);
}
