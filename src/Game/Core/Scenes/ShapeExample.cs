namespace Game.Core;

/// <summary>Puts a cylinder into the scene, to look at computed shapes.</summary>
public sealed class ShapeExample : Component
{
    protected override void OnStarted() =>
        new SceneObject("Temp Go").Add<MeshRenderer>().Mesh =
            new ShapeMesh.CylinderShape(5, 1, ShapeMesh.MeshPivot.BOTTOM).ShapeMesh;
}
