/*
 * Copies sourceTexture through a material late in every frame and offers the result as
 * targetTexture. Shader and material are created on first use and then kept, so a later change of
 * shaderName alone has no effect; use changeShader or the shader property. Subclasses supply
 * values through setMaterialParameter, which runs just before each copy.
 */
namespace Game.Core;

/// <summary>Applies a shader to a whole picture in every frame. If the shader is missing, the picture stays unchanged.</summary>
public class PostEffectBase : Component
{
    private Shader? _shader;
    private Material? _material;

    public Texture? sourceTexture { get; set; }
    public Texture? targetTexture { get; private set; }
    public string shaderName { get; set; } = "";

    public virtual string defaultShaderName => "Custom/Marching";

    public Shader? shader
    {
        // A failed search isn't remembered, so the next read tries again.
        get => _shader ??= Shader.Find(shaderName.Length > 0 ? shaderName : defaultShaderName);
        set
        {
            // Null is ignored, so changeShader with an unknown name keeps the current shader.
            if (value == null)
                return;
            _shader = value;
            // A material that already exists must be switched too, since it is not created again.
            _material?.Shader = value;
        }
    }

    public Material? material => _material ??= CreateMaterial(shader);

    public virtual void changeShader(string name) => shader = Shader.Find(name);

    protected virtual void setMaterialParameter(Material mat) { }

    protected override void OnLateFrame()
    {
        if (sourceTexture == null)
            return;
        if (material != null)
            setMaterialParameter(material);
        targetTexture?.Dispose();
        targetTexture = sourceTexture.Copy(material);
    }

    private static Material? CreateMaterial(Shader? shader) => shader == null ? null : new Material(shader);
}
