namespace DiceUI;

/// <summary>An effect: its icon, its name and what it does.</summary>
public sealed partial class DiceEventCellNode
{
    /// <param name="effect">Null for the row that says that there is none.</param>
    public void reload(DiceLook look, HDEventEffectConfig? effect, bool isOver)
    {
        page.SelectedPage = effect == null ? "nothing" : isOver ? "over" : "running";
        tipsLabel.Text = LocalizedUtils.StringForKey("暂无事件");
        if (effect != null)
            (iconNode.Url, titleLabel.Text, descLabel.Text) = (look.IconOf(effect), effect.displayName, effect.displayDesc);
    }
}
