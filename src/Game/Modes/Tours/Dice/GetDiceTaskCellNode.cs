namespace TourUI;

/// <summary>A friend task among the ways to more dice.</summary>
public partial class GetDiceTaskCellNode : FriendTaskRow;
