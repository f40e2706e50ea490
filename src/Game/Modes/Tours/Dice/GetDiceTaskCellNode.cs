namespace TourUI;

/// <summary>A friend task that pays dice.</summary>
public partial class GetDiceTaskCellNode : FriendTaskRow;
