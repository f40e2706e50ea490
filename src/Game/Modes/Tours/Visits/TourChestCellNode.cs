using Messages;

namespace TourUI;

/// <summary>A card of the friend chest: a friend, a key, or an empty place while the chest is locked.</summary>
public partial class TourChestCellNode
{
    public const float KeyScale = 1.2f;

    private SkeletonAnimation keySa = null!;

    public FriendModel? model { get; set; }

    protected override void OnCreated()
    {
        keySa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(TourChestWindow.Figure, keyGraph, KeyScale)!;
        keySa.setAnimation("ui2", true);
    }

    public void reload(EducationData mainData, bool isOpen)
    {
        openStatus.SelectedIndex = isOpen ? 1 : 0;
        showStatus.SelectedPage = model != null ? "Avatar" : isOpen ? "Key" : "None";
        model?.getShowObj(mainData).ShowOn(avatarNode.avatarNode, avatarNode.nameLabel);
    }

    public void TurnIntoKey()
    {
        showStatus.SelectedPage = "Key";
        Scope.After(keySa.setAnimation("ui1", false), () => keySa.setAnimation("ui2", true));
    }
}
