namespace Game.Battle;

/// <summary>Fires one bullet, which finds its own place.</summary>
public class EquipmentSkill240501 : EquipmentSkillByShot
{
    protected override BulletInstanceData Shot() => ShotAt(Vector2.Zero);
}

public sealed class EquipmentSkill240502 : EquipmentSkill240501;

/// <summary>Bursts the signs, with its second bullet while the weapon's scene is at its height.</summary>
public sealed class EquipmentSkill240503 : EquipmentJQYBSkill
{
    public override BulletConfig getBulletConfig() =>
        battleObject.room?.getSceneObject("eft_bg_5") is RoomSceneObject5 { inHyper: true }
            ? SkillConfig.bullet1Config! : base.getBulletConfig();
}
