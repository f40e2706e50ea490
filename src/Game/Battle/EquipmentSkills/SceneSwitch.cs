namespace Game.Battle;

/// <summary>
/// For weapon skills that depend on their weapon's scene: while it is changed, they fire their second bullet, with that one's
/// smithing.
/// </summary>
public sealed class SceneSwitch(string sceneName)
{
    public static SceneSwitch Rocks { get; } = new("eft_bg_2");

    public static SceneSwitch Moon { get; } = new("eft_bg_3");

    public bool IsOn(EquipmentSkill skill) => skill.battleObject.room?.getSceneObject(sceneName) is { changedBg: true };

    public BulletInstanceData ShotAt(EquipmentSkill skill, Vector2 place) => ShotAt(skill, place, IsOn(skill));

    /// <param name="on">Whether the scene is changed. A series passes the state in which it began.</param>
    public static BulletInstanceData ShotAt(EquipmentSkill skill, Vector2 place, bool on) =>
        skill.createBulletInstance((on ? skill.skillIns.config.bullet1Config : skill.skillIns.config.bulletConfig)!, place);

    public void UpdateAttackRate(EquipmentSkill skill, IHurtParameters hit, double damageRate) => skill.updateAttackRateByRate(
        hit, damageRate, skill.skillIns.config.attackRate, IsOn(skill) ? skill.skillIns.instance.attackRate1BySmith : 0);
}
