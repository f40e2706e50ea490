namespace Game.Battle;

/// <summary>Anything that runs on the hero because he wears an item: a weapon skill, what it starts, an ability, a cap.</summary>
public abstract class EquipmentBaseSkill : WornSkill
{
    /// <summary>The item that the skill comes from.</summary>
    public EquipmentIns equipmentIns { get; protected set; } = null!;

    /// <summary>Lets a search return also foes who cannot be found or attacked at the moment.</summary>
    protected static IgnoreObject AnyFoe { get; } = new(ignoreCanBeFind: true, ignoreCanBeAttack: true);

    public override void reloadParam(Dictionary<string, object?>? parameters) =>
        equipmentIns = Given<EquipmentIns>(parameters, "equipmentIns");

    public void triggerTextEffect(string text, float scale = 1, float timeScale = 1, string type = "heal") =>
        hero.triggerTextEffect(text, scale, timeScale, type, equipmentIns.config.id);

    /// <summary>Shows a name with its icon over the hero. Copies of the hero announce nothing.</summary>
    protected void Announce(string? name, string iconUrl, string? textTag = null)
    {
        if (hero.isNormal)
            damageTextObject.addText(
                LocalizedUtils.StringForKey(name), DamageTextType.normal, DamageAnimeType.show, DamageIconType.skill, url: iconUrl, tag: textTag);
    }
}
