/*
 * Borrows a count node from the foe's main node, places it over the foe's head and hands it back
 * in Release. Place runs once at the start and then with updates of the battle camera, so the bar
 * keeps up with the view. When no node is to be had, countNode stays null and only the head height
 * is reserved and given back.
 */
using EducationUI;

namespace Game.Battle;

/// <summary>The bar over a foe's head that fills with each hit, until it strikes back.</summary>
internal sealed class FoeCounterBar
{
    private const float BarHeight = 40;
    private const float FadeTime = 1;

    private readonly Foe enemy;
    private readonly FoeRageCountNode? countNode;
    private readonly string usualIcon = "";

    public FoeCounterBar(Foe enemy)
    {
        this.enemy = enemy;
        enemy.addHeadUIHeight(HeadUIOrder.Counter, BarHeight);
        countNode = enemy.mainNode.popFoeRageCountNode();
        if (countNode == null)
            return;

        enemy.mainNode.battleNode.enemyUINode.AddChild(countNode);
        countNode.SetPivot(0.5f, 1, asAnchor: true);
        countNode.healthLabel.Text = "";
        usualIcon = countNode.iconNode.Url;
        OnHideUIChanged(enemy.hideUI);
        Place();
        enemy.hideUIChangedEvent += OnHideUIChanged;
        if (BattleCameraRig.Current is { } camera)
            camera.Updated += Place;
    }

    /// <param name="due">The foe is about to strike back.</param>
    public void Show(int hits, int needed, bool due = false)
    {
        if (countNode == null)
            return;

        // A fade from FadeOut may still run and would go on lowering Alpha after it is set to 1.
        UIAction.stopAllActions(countNode);
        countNode.Alpha = 1;
        // A needed count of 0, as when hits are no trigger, would leave the bar without a range.
        countNode.Max = Math.Max(needed, 1);
        countNode.Value = hits;
        countNode.status.SelectedIndex = due ? 1 : 0;
    }

    public void ShowIcon(string? url)
    {
        if (countNode != null && !string.IsNullOrEmpty(url))
            countNode.iconNode.Url = url;
    }

    public void FadeOut()
    {
        if (countNode != null)
            UITweenConvert.fadeTo(countNode, 0, FadeTime);
    }

    public void Release()
    {
        enemy.removeHeadUIHeight(HeadUIOrder.Counter, BarHeight);
        if (countNode == null)
            return;

        enemy.hideUIChangedEvent -= OnHideUIChanged;
        if (BattleCameraRig.Current is { } camera)
            camera.Updated -= Place;
        // The node goes back for reuse, so any fade, the fill and the due look are cleared first;
        // the icon follows.
        Show(0, 1);
        countNode.iconNode.Url = usualIcon;
        enemy.mainNode.pushFoeRageCountNode(countNode);
    }

    private void OnHideUIChanged(bool hide) => countNode!.Visible = !hide;

    private void Place()
    {
        if (countNode is { Parent: { } layer })
            countNode.Position = enemy.getHeadXY(layer, new Vector2(0, enemy.getHeadHeight(HeadUIOrder.Counter)));
    }
}
