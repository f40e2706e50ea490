namespace Game.Battle;

/// <summary>Fist, third skill: a volley on the struck foe, and on the next in front when that one has fallen.</summary>
public class EquipmentSkill3 : EquipmentSkillByAimedCasts
{
    protected override Foe? FindTarget() => hero.findFrontTargetByFaceDirection(AnyFoe);
}
