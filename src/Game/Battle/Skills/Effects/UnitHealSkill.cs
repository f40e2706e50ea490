/*
 * Combines a one-shot healing effect with a number over the unit, whose wording depends on the
 * source of the healing. The hurt parameters passed to initialize supply both the amount and the
 * source, and updateDamageNode turns them into text once the base class has placed the node.
 */
namespace Game.Battle;

/// <summary>Shows how much a unit is healed, and by what.</summary>
public class UnitHealSkill : UnitTextEffectSkill
{
    public UnitHurtParameters hurtParameters { get; private set; } = null!;

    /// <summary>
    /// Puts the effect beside the unit's node in the same parent, so that node must have a parent
    /// when the skill starts.
    /// </summary>
    public override CCNode parentNode => (CCNode)unit.node.parent!;

    public override bool loop => false;

    public override void initialize(Dictionary<string, object?>? parameters)
    {
        base.initialize(parameters);
        // The entry "parameters" is required: without it the lookup throws.
        hurtParameters = (UnitHurtParameters)parameters!["parameters"]!;
    }

    public override void getEffectConfig()
    {
        effectKey = "eft_skill_23";
        effectAni = "skill1";
        effectScale = 1;
    }

    public override void updateDamageNode()
    {
        base.updateDamageNode();
        if (textNode == null)
            return;

        textNode.page.SelectedPage = "heal";
        var change = hurtParameters.realChangeString();
        // For a weapon, sourceParam is the key of its equipment config, which is passed along with
        // the text.
        if (hurtParameters.isHurtSource(UnitHurtSource.Weapon))
        {
            var weapon = EquipmentDataHandler.Instance.configRoot.getConfig(hurtParameters.sourceParam);
            textNode.showText(LocalizedUtils.StringForKey("(吸血)+") + change, equipmentConfig: weapon);
        }
        else if (hurtParameters.isHurtSource(UnitHurtSource.Book))
        {
            textNode.showText(LocalizedUtils.StringForKey("回血+") + change);
        }
        else
        {
            textNode.showText(change);
        }
    }
}
