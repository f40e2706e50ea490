/*
 * Borrows a display node from the unit's main node in start, has setAnime put a looping figure
 * into it, and gives it back in stop. Call setAnime after start: without a node it only sets sa to
 * null.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>An animated figure in the row over a unit's head, which shows an effect on the unit.</summary>
public class UnitSaObject : UnitBuffObject
{
    public UnitSaNode? textNode { get; private set; }

    public SkeletonAnimation? sa { get; private set; }

    public override UIObject? uiNode => textNode;

    public override void start(HealthUnit unit)
    {
        base.start(unit);
        textNode = unit.mainNode.popUnitSaNode();
        if (textNode == null)
            return;

        BuffIcons.PutOver(unit, textNode);
        unit.hideUIChangedEvent += OnHideUIChanged;
        // Subscribing does not call the handler, so the unit's present state is applied here.
        OnHideUIChanged(unit.hideUI);
    }

    /// <param name="name">The figure's name.</param>
    /// <param name="ani">The animation that it repeats.</param>
    public void setAnime(string name, string ani)
    {
        sa = textNode == null ? null : SkeletonAnimation_Init.getSkeletonAnimationGGraph(name, textNode.graph);
        if (sa == null)
            return;

        sa.setAnimation(ani, true);
        sa.enableSort = false;
        sa.zLayer = SortingLayer.Default;
    }

    public override void updateUI(float offset)
    {
        if (textNode != null)
            BuffIcons.Place(unit, textNode, offset);
    }

    public override void stop()
    {
        // Comes before textNode is cleared, because the handler dereferences it. If start got no
        // node, this removes nothing.
        unit.hideUIChangedEvent -= OnHideUIChanged;
        if (textNode != null)
        {
            // Detaches the figure, so that the node does not carry it to its next user.
            textNode.graph.Native = null;
            unit.mainNode.pushUnitSaNode(textNode);
        }

        textNode = null;
        sa = null;
        base.stop();
    }

    private void OnHideUIChanged(bool hide) => textNode!.Visible = !hide;
}
