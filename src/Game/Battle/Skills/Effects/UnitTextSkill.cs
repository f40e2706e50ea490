/*
 * Shows a given text without a figure, so the skill lasts the shortest time that its base class
 * allows. initialize reads the wording and style from the parameters, and updateDamageNode applies
 * them to the node.
 */
namespace Game.Battle;

/// <summary>Shows a text that rises and shines over a unit.</summary>
public class UnitTextSkill : UnitTextEffectSkill
{
    public string text { get; private set; } = "";

    /// <summary>
    /// Changes the speed of the text's animation only, not how long the skill lasts.
    /// </summary>
    public float timeScale { get; private set; }

    public float scale { get; private set; }

    /// <summary>The text's style: a page of its display.</summary>
    public string type { get; private set; } = "";

    public int weaponId { get; private set; }

    public override bool containEffect => false;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        text = parameters.stringValue("text", "");
        timeScale = parameters.floatValue("timeScale", 1);
        scale = parameters.floatValue("scale", 1);
        type = parameters.stringValue("type", "");
        weaponId = parameters.intValue("weaponId");
    }

    /// <summary>
    /// Runs before the base class plays the animation, so the time scale holds from its start.
    /// Later calls apply the same values again.
    /// </summary>
    public override void updateDamageNode()
    {
        base.updateDamageNode();
        if (textNode == null)
            return;

        textNode.Scale = new Vector2(scale);
        textNode.showAni.TimeScale = timeScale;
        textNode.page.SelectedPage = type;
        // An id of 0 or less means that no weapon is involved, and the normal icon page is shown.
        textNode.iconPage.SelectedIndex = weaponId > 0 ? (int)DamageIconType.equipment : (int)DamageIconType.normal;
        textNode.showText(text, equipmentConfig: EquipmentDataHandler.Instance.configRoot.getConfig(weaponId));
    }
}
