namespace Game.Battle;

/// <summary>Whatever runs on the hero because he wears an item: a weapon skill, what that starts, an ability, a cap.</summary>
public abstract class EquipmentBaseSkill : WornSkill
{
    /// <summary>The item that it comes from.</summary>
    public EquipmentIns equipmentIns { get; protected set; } = null!;

    /// <summary>A search that takes foes who cannot be found or attacked at the moment, too.</summary>
    protected static IgnoreObject AnyFoe { get; } = new(ignoreCanBeFind: true, ignoreCanBeAttack: true);

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        equipmentIns = Given<EquipmentIns>(parameters, "equipmentIns");

    public void triggerTextEffect(string text, float scale = 1, float timeScale = 1, string type = "heal") =>
        hero.triggerTextEffect(text, scale, timeScale, type, equipmentIns.config.id);

    /// <summary>Shows a name with its icon over the hero. What his likenesses do beside him, they do without a word.</summary>
    protected void Announce(string? name, string iconUrl, string? textTag = null)
    {
        if (hero.isNormal)
            damageTextObject.addText(
                LocalizedUtils.StringForKey(name), DamageTextType.normal, DamageAnimeType.show, DamageIconType.skill, url: iconUrl, tag: textTag);
    }
}
