/*
 * Adds a text node from the main node to the effect of the base class and registers it in
 * DamageTexts, which the main node's texts share. Subclasses fill the text in updateDamageNode,
 * which runs at the start and again when the unit's head display changes. DamageTexts is asked to
 * arrange the texts at each update and can raise this one through Lift.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>A text that rises over a unit, with or without a visual effect.</summary>
public abstract class UnitTextEffectSkill : UnitEffectSkill, IRisingText
{
    private const float ShortestTime = 0.8f;

    /// <summary>
    /// The sum of all rises, kept so that updateDamageNode can place the text anew without losing
    /// them.
    /// </summary>
    private float lift;

    public UnitTextNode? textNode { get; private set; }

    public virtual UIComponent numberParentNode => mainNode.battleNode.fgUINode;

    public override void startWithUnit(Unit unit)
    {
        base.startWithUnit(unit);
        // Must follow the base call, which sets delay to the animation's length or 0. A length of
        // 0.5 s becomes 0.8 s, while 1.2 s stays.
        delay = Math.Max(delay, ShortestTime);
        healthUnit!.changeHeadUIEvent += OnHeadUIChanged;
        textNode = mainNode.popUnitTextNode();
        if (textNode == null)
            return;

        // Nodes are reused, so the pages are reset before updateDamageNode lets a subclass choose
        // its own.
        textNode.page.SelectedIndex = 0;
        textNode.iconPage.SelectedIndex = 0;
        // Comes before updateDamageNode, which places the text only if it has a parent.
        numberParentNode.AddChild(textNode);
        textNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        updateDamageNode();
        textNode.showAni.Play();
        var texts = mainNode.DamageTexts;
        texts.Add(this);
        Scope.Defer(() => texts.Remove(this));
        texts.ArrangeAfter(unit);
    }

    public override void enableUpdate(float dt)
    {
        base.enableUpdate(dt);
        mainNode.DamageTexts.ArrangeAfter(unit);
    }

    public virtual void updateDamageNode()
    {
        if (textNode is { Parent: { } layer } text)
            text.Position = DamageTextObject.StartOver(unit, layer) - new Vector2(0, lift);
    }

    /// <summary>
    /// Returns whether the text is still within the highest rise, and hides it if not. It needs a
    /// text node, which is why the skill registers only after it has one.
    /// </summary>
    public bool Lift(float way, float highest)
    {
        lift += way;
        textNode!.Y -= way;
        return textNode.Visible = lift <= highest;
    }

    public override void stop(bool dispose)
    {
        healthUnit!.changeHeadUIEvent -= OnHeadUIChanged;
        textNode?.showAni.Stop();
        mainNode.pushUnitTextNode(textNode);
        textNode = null;
        base.stop(dispose);
    }

    private void OnHeadUIChanged() => updateDamageNode();
}
