/*
 * Lists the prize kinds of an event's board with their chances, sized from the inside out: each
 * prize list, then its row, then the window.
 */
using CommonUI;
using TicketUI;

namespace Game.Events;

/// <summary>The prizes that a board may hold, by kind, with their chances.</summary>
public sealed class DrawRateWindow(IDrawEvent data) : PopupWindow<DrawRateMainNode, DrawRateNode>
{
    protected override void OnInit()
    {
        base.OnInit();
        viewNode.list.Fill(data.Board.Rates, static (DrawRateCellNode row, DrawRate rate) =>
        {
            row.title.Text = $"{LocalizedUtils.StringForKey(rate.Title)}：{rate.Chance * 100:F2}%";
            row.list.Fill(rate.Prizes, static (ItemNode cell, SimpleRewardListConfig prize) => cell.reload(prize));
            row.list.ResizeToFit();
            // The list's left offset doubles as the margin below it.
            row.Height = row.list.Y + row.list.Height + row.list.X;
        });
        // Gives back the height that the rows leave unused.
        viewNode.Height -= viewNode.list.SpareHeight();
    }
}
