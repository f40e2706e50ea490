/*
 * Shows a unit's sign count on a text node over its head. start borrows the node from the unit's
 * main node and stop hands it back, so textNode is null outside that span and can be null within
 * it. Adding and removing signs rewrites the text and moves status between Prepare and Stay. The
 * status setter and the unit's own event both end in Unit_HideUIChangedEvent, which decides
 * whether the node is visible.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>The signs that swords leave on a unit, which are counted over its head.</summary>
public class UnitSignObject : UnitBuffObject
{
    private UnitSignStatus _status;

    public UnitSignNode? textNode { get; private set; }

    public UnitSignStatus status
    {
        get => _status;
        set
        {
            // Stored first, because the handler called below reads status.
            _status = value;
            if (unit != null)
                Unit_HideUIChangedEvent(unit.hideUI);
        }
    }

    public override string url => "ui://EducationUI/buff_剑气";

    public override UIObject? uiNode => textNode;

    public override void start(HealthUnit unit)
    {
        base.start(unit);
        textNode = unit.mainNode.popUnitSignNode();
        if (textNode != null)
        {
            BuffIcons.PutOver(unit, textNode);
            textNode.Scale = Vector2.One;
            textNode.Value = 100;
            if (unit.group is UnitGroup.Foe or UnitGroup.Hero)
                textNode.page.SelectedPage = unit.group == UnitGroup.Foe ? "foe" : "hero";
        }

        unit.hideUIChangedEvent += Unit_HideUIChangedEvent;
        // Set after the node is in place, so that the setter hides it until the first sign
        // arrives.
        status = UnitSignStatus.Prepare;
    }

    public override void updateUI(float offset)
    {
        if (textNode != null)
            BuffIcons.Place(unit, textNode, offset);
    }

    public override void stop()
    {
        unit.hideUIChangedEvent -= Unit_HideUIChangedEvent;
        // Hides the node through the setter, which works only while textNode and unit are still
        // set; hence the order of the steps here.
        status = UnitSignStatus.None;
        if (textNode != null)
        {
            UIAction.stopActionByTag(textNode, Animate);
            unit.mainNode.pushUnitSignNode(textNode);
        }

        textNode = null;
        base.stop();
    }

    public override void addCount(int cnt = 1, int animeLevel = 0)
    {
        // Comes first, so that the text and the status check below see the new count.
        base.addCount(cnt, animeLevel);
        ShowCount();
        if (textNode != null)
            Swell(textNode.label2, animeLevel);
        // Going from 0 to 3 signs shows the counter; going from 3 to 5 leaves status alone.
        if (count > 0 && status != UnitSignStatus.Stay)
            status = UnitSignStatus.Stay;
    }

    public override void removeCount(int cnt = 1)
    {
        base.removeCount(cnt);
        ShowCount();
        if (count == 0 && status == UnitSignStatus.Stay)
            status = UnitSignStatus.Prepare;
    }

    public override void runClear()
    {
        base.runClear();
        // Hides the counter; the next addCount writes the text before it sets Stay.
        status = UnitSignStatus.Prepare;
    }

    protected virtual void Unit_HideUIChangedEvent(bool hide)
    {
        textNode?.Visible = !hide && status == UnitSignStatus.Stay;
    }

    private static void Swell(TextField label, int level)
    {
        // Ends a swell still running and resets the size, so that quick additions don't build on a
        // half-grown label.
        UIAction.stopActionByTag(label, Animate);
        label.Scale = Vector2.One;
        // Other levels, such as 2, change the text without a swell.
        if (level is not (0 or 1))
            return;

        var play = UIAction.createSequence(label);
        play.Tag = Animate;
        // The steps run one after the other: 0.2 seconds up to 1.3 or 1.8, then 0.2 back to 1.
        play.Append(ScaleTo(label, level == 0 ? 1.3f : 1.8f)).Append(ScaleTo(label, 1));
    }

    private static Tween ScaleTo(TextField label, float scale) => Tween.To(
        label, static label => label.Scale, static (label, scale) => label.Scale = scale, new Vector2(scale), 0.2f);

    private void ShowCount()
    {
        textNode?.label2.Text = $"x{count}";
    }
}

public enum UnitSignStatus
{
    /// <summary>
    /// The status before start and after stop.
    /// </summary>
    None = 0,

    /// <summary>There are no signs to count.</summary>
    Prepare = 1,

    /// <summary>The counter is shown, unless the unit hides its displays.</summary>
    Stay = 2,
}
