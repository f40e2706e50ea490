using EducationUI;

namespace FlowerPathUI;

/// <summary>What a tap on the path does: it claims, or asks first.</summary>
internal static class FlowerClaim
{
    public static void Ask(EducationNode educationNode, FlowerPathData data, FlowerNodeData node) => Claim(educationNode, data, node, 1);

    /// <returns>Whether he got something.</returns>
    public static bool Claim(EducationNode educationNode, FlowerPathData data, FlowerNodeData node, int repeats)
    {
        if (educationNode.mainData.ClaimFlowerNode(data, node, repeats) is not { } prizes)
        {
            educationNode.ResourceNotEnough(data.resourceType);
            return false;
        }

        PopupManager.Instance.ShowWindow(new RewardWindow(prizes, null));
        return true;
    }
}
