namespace Game.Core;

/// <summary>Shows a cylinder, as an example of a computed shape.</summary>
public sealed class ShapeExample : Component
{
    protected override void OnStarted() =>
        new SceneObject("Temp Go").Add<MeshRenderer>().Mesh =
            new ShapeMesh.CylinderShape(5, 1, ShapeMesh.MeshPivot.BOTTOM).ShapeMesh;
}
