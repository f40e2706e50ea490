namespace TourUI;

/// <summary>The figure of the player whose house is ruined: he is hit, or blocks.</summary>
public partial class HeroRuinNode
{
    private SkeletonAnimation sa = null!;
    private bool isHurt;

    protected override void OnCreated() => sa = SkeletonAnimation_Init.getSkeletonAnimationGGraph(HeroTrainNode.Figure, graph)!;

    public void reload(EducationUI.EducationNode educationNode)
    {
        Scope.Renew(educationNode);
        Stand();
    }

    /// <summary>His gear is not known here. His portrait decides on a set, so that he looks the same each time.</summary>
    public void Dress(TourFriendData owner)
    {
        var sets = EquipmentSuitDataHandler.Instance.configRoot.configList;
        sa.state.Undress();
        foreach (var piece in sets[owner.avatarId % sets.Count].equipmentCons)
        {
            if (piece is { isWeapon: false, skinConfig.MaleSpine: { } slots })
                SkeletonAnimation_Init.updateSkinSlots(sa, slots);
        }
    }

    /// <param name="callback">Called when the hit is over.</param>
    public void playHurt(Action? callback, bool ruinSucc, HousePartData partData)
    {
        if (isHurt)
            return;

        isHurt = true;
        Scope.After(sa.setAnimation($"hurt{(ruinSucc ? partData.id : 0)}", false), () =>
        {
            Stand();
            callback?.Invoke();
        });
    }

    private void Stand()
    {
        isHurt = false;
        sa.setAnimation("hold", true);
    }
}
