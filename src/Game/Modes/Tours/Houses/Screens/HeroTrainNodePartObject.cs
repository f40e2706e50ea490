/*
 * Keeps one bubble and its pieces on the hero's figure in step with a part's ruin state. checkRuin
 * switches them and fills in the culprit, and update pins the bubble to its bone while it is
 * visible. Visibility doubles as the stored state, so ruin is only as recent as the last
 * checkRuin.
 */
namespace TourUI;

/// <summary>
/// The bubble beside the hero for a ruined part, with portrait and name of the player who ruined it.
/// </summary>
public sealed class HeroTrainNodePartObject
{
    private static readonly string[] Slots = ["pao", "jian", "paobiao"];

    private readonly HousePartData partData;
    private readonly SkeletonAnimation sa;
    private readonly TourChestAvatarNode avatarNode = TourChestAvatarNode.CreateInstance()!;

    public HeroTrainNodePartObject(HousePartData partData, SkeletonAnimation sa, UIComponent layer)
    {
        (this.partData, this.sa) = (partData, sa);
        // With the anchor in the centre, Position puts the bubble's middle on the bone.
        avatarNode.SetPivot(0.5f, 0.5f, asAnchor: true);
        avatarNode.Scale = new Vector2(0.5f);
        layer.AddChild(avatarNode);
        Show(false);
    }

    public bool ruin => avatarNode.Visible;

    public void checkRuin()
    {
        Show(partData.needRecover);
        if (!ruin)
            return;

        avatarNode.avatarNode.ShowAvatar(partData.ruinUserInfo.intValue("aid"));
        avatarNode.nameLabel.Text = Markup.Escape(partData.ruinUserInfo.stringValue("nm", null) ?? "");
        // Placed at once, so it does not appear at an old position until the next update.
        update();
    }

    public void update()
    {
        if (ruin)
            avatarNode.Position = sa.getBonePosition(avatarNode.Parent!, $"pao{partData.id}");
    }

    public void clean() => avatarNode.Dispose();

    private void Show(bool isRuined)
    {
        avatarNode.Visible = isRuined;
        foreach (var slot in Slots)
            sa.setAttachment($"{slot}{partData.id}", isRuined ? $"{slot}{partData.id}" : null);
    }
}
