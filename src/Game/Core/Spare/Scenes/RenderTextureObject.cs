namespace Game.Core;

/// <summary>Draws one layer of the scene into a texture.</summary>
public sealed class RenderTextureObject
{
    private const int UsualSize = 1024;

    public Camera? cam { get; private set; }
    public Texture? targetRenderTexture { get; private set; }
    public string? shaderName { get; private set; }

    /// <param name="renderTextSize">Size in pixels; null takes a large square.</param>
    /// <param name="cullingMask">The layer to draw.</param>
    public Texture creatRenderTexBy2D(
        Transform? parent, Vector2 position, Vector2 renderTextSize, float orthographicSize = 5, string cullingMask = "UI",
        float aspect = 1, string? shaderName = null, Color color = default)
    {
        cam = new SceneObject("renderCam", parent?.Owner).Add<Camera>();
        cam.Enabled = false;
        cam.Transform.LocalPosition = new Vector3(position, 0);
        cam.Aspect = aspect;
        cam.HalfHeight = orthographicSize;
        cam.ClearColor = color;
        cam.LayerMask = 1u << LayerOf(cullingMask);
        if (!string.IsNullOrEmpty(shaderName))
            resetRender(shaderName);

        if (renderTextSize.LengthSquared() < 1)
            renderTextSize = new Vector2(UsualSize);
        return targetRenderTexture = cam.TakePicture((int)renderTextSize.X, (int)renderTextSize.Y);
    }

    /// <summary>Stores the name of a shader for the picture. It has no effect, since all existing shaders draw alike.</summary>
    public void resetRender(string shaderName)
    {
        if (Shader.Find(shaderName) != null)
            this.shaderName = shaderName;
    }

    private static int LayerOf(string name) =>
        name switch
        {
            "Default" => 0,
            "UI" => 5,
            _ => (int)StringConvert.NameToEnum<UnitLayer>(name),
        };
}
