/*
 * Takes a text node from mainNode, places it over the unit's head and gives it back when the skill
 * stops. The position is set at the start and again at each changeHeadUIEvent.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>A text that rises over a fighter, with or without an effect.</summary>
public abstract class UnitTextEffectSkill : UnitEffectSkill
{
    private const float ShortestTime = 0.8f;

    public UnitTextNode? textNode { get; private set; }

    public virtual UIComponent numberParentNode => mainNode.battleNode.fgUINode;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // Raises a shorter delay only: 0.5 becomes 0.8, while 1.2 stays.
        delay = Math.Max(delay, ShortestTime);
        healthUnit!.changeHeadUIEvent += OnHeadUIChanged;
        textNode = mainNode.popUnitTextNode();
        // Without a node the skill runs on, just without text.
        if (textNode == null)
            return;

        textNode.page.SelectedIndex = 0;
        textNode.iconPage.SelectedIndex = 0;
        numberParentNode.AddChild(textNode);
        textNode.Scale = Vector2.One;
        textNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        // Must come after AddChild, since the position is worked out for the node's parent and
        // skipped if there is none.
        updateDamageNode();
        textNode.showAni.Play();
    }

    public virtual void updateDamageNode()
    {
        if (textNode is { Parent: { } layer } text)
            text.Position = unit.getHeadXY(layer, new Vector2(0, healthUnit!.getHeadHeight(HeadUIOrder.Health)));
    }

    public override void stop(bool dispose)
    {
        // All this precedes base.stop, which clears the unit that mainNode is read from.
        healthUnit!.changeHeadUIEvent -= OnHeadUIChanged;
        textNode?.showAni.Stop();
        mainNode.pushUnitTextNode(textNode);
        textNode = null;
        base.stop(dispose);
    }

    private void OnHeadUIChanged() => updateDamageNode();
}
