using EducationUI;
using Messages;

namespace RankUI;

/// <summary>A row of a board: a tier's heading, a player, or the note that a tier is empty.</summary>
public sealed record RankCellNodeData(RankCellNodeData.Type type, ChapterPvpTierConfig? tierCon = null,
    RankGetUserModel? userModel = null)
{
    public enum Type { Title, Normal, Empty }

    public static RankCellNodeData Heading(ChapterPvpTierConfig? tier) => new(Type.Title, tier);

    public static RankCellNodeData Nobody(ChapterPvpTierConfig? tier) => new(Type.Empty, tier);

    public static RankCellNodeData Of(RankGetUserModel user) => new(Type.Normal, userModel: user);
}

/// <summary>The list of any board.</summary>
public partial class RankListNode
{
    /// <param name="inRank1">Whether it lists the best, who get medals, instead of the player's neighbours.</param>
    /// <param name="unit">See <see cref="RankCellNode.reload"/>.</param>
    public void reload(EducationNode educationNode, IReadOnlyList<RankCellNodeData> rows, bool inRank1, string? unit = null)
    {
        list.ChooseItem = index => rows[index].type switch
        {
            RankCellNodeData.Type.Title => RankStageCellNode.URL,
            RankCellNodeData.Type.Normal => RankCellNode.URL,
            _ => RankEmptyCellNode.URL,
        };
        list.Fill(rows, (UIComponent cell, RankCellNodeData row) =>
        {
            (cell as RankStageCellNode)?.reload(educationNode, row);
            (cell as RankCellNode)?.reload(educationNode.mainData, row.userModel!, inRank1, unit);
            (cell as RankEmptyCellNode)?.tier.SelectedIndex = row.tierCon?.icon ?? 0;
        });
        list.ShowFoot(foot);
    }

    protected override void OnCreated() => list.MakeVirtual();
}
