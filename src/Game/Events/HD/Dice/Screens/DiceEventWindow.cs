/*
 * Lists the effects of the current run in two titled sections of one list, filled once when the
 * window opens, so later changes to an effect don't show in it.
 */
using DiceUI;

namespace Game.Events;

/// <summary>The effects that the player has met in this run: those that still work, then the others.</summary>
public sealed class DiceEventWindow(DiceLook look, HDData hdData) : BattleWindow<DiceEventMainNode, DiceEventNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.sceneLoader.Url = look.Picture("Adventure");
        EventRow.Fill(viewNode.eventList, [.. Section("当前事件", isOver: false), .. Section("历史事件", isOver: true)]);
        viewNode.Height -= viewNode.eventList.SpareHeight();
    }

    /// <summary>
    /// For a section without effects DefaultIfEmpty supplies a single null, which the cell turns
    /// into its "nothing" row. An empty section thus still has two rows, its title and that one.
    /// </summary>
    private IEnumerable<EventRow> Section(string title, bool isOver) => hdData.currData!.eventEffectInstList
        .Where(instance => instance.over == isOver)
        .Select(static instance => instance.config)
        .DefaultIfEmpty()
        .Select(effect => EventRow.Of<DiceEventCellNode>(DiceEventCellNode.URL, cell => cell.reload(look, effect, isOver)))
        .Prepend(EventRow.Of<Label>(DiceEventTitleLabel.URL, label => label.Text = LocalizedUtils.StringForKey(title)));
}
