namespace Game.Battle;

/// <summary>
/// The moon lake scene. The moon waxes while the scene is calm; the weapon's skills do more damage while it is changed.
/// </summary>
public sealed class EquipmentAbility140304() : EquipmentAbilityBySummonedScene<RoomSceneObject3>("eft_bg_3", "eft_skill_122")
{
    private const float ChangeTime = 2;

    protected override float BeginChange(RoomSceneObject3 scene) => ChangeTime;

    protected override void ShowCalm(RoomSceneObject3 scene, float share) => scene.moonRate = share;
}
