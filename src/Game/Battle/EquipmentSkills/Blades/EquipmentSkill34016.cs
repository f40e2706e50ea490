/*
 * Fires a single bullet placed at the centre of the hero's feet; both subclasses inherit this
 * unchanged.
 */
namespace Game.Battle;

/// <summary>One bullet at the hero's feet.</summary>
public class EquipmentSkill34016 : EquipmentSkillByShot
{
    protected override BulletInstanceData Shot() => ShotAt(hero.footCenter);
}

public sealed class EquipmentSkill34017 : EquipmentSkill34016;

public sealed class EquipmentSkill34018 : EquipmentSkill34016;
