namespace Game.UI;

public static class INodeUpdate
{
    /// <summary>Gives a node the position, rotation and scale of a bone.</summary>
    public static void updatePropertyByBone(INode node, Bone bone)
    {
        var toFigure = bone.ToFigure;
        node.xy = bone.PositionInFigure;
        node.rotation = FloatConvert.toAngle(MathF.Atan2(toFigure.M12, toFigure.M11));
        node.scaleX = bone.ScaleInFigure.X;
        node.scaleY = bone.ScaleInFigure.Y;
    }
}
