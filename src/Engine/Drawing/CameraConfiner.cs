using Engine.Scenes;

namespace Engine.Drawing;

/// <summary>Keeps the sides of the view within a room. The room's height is no limit.</summary>
public sealed class CameraConfiner : Component;
