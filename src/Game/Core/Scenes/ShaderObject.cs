namespace Game.Core;

/// <summary>An object's own shader with its parameters. If there is no shader of that name, there is no material.</summary>
public partial class ShaderObject(string defaultShaderName)
{
    public string? shaderName { get; protected set; }
    public Shader? shader { get; private set; }
    public Material? material { get; private set; }

    public virtual void set(string? shaderName)
    {
        this.shaderName = shaderName;
        if (string.IsNullOrEmpty(shaderName))
            return;

        shader = ObjectMaterialManager.Instance.getShader(shaderName);
        if (shader == null)
            return;
        material ??= ObjectMaterialManager.Instance.popMaterial();
        material.Shader = shader;
    }

    /// <summary>Returns the material to the pool. Call it when the object is gone.</summary>
    public virtual void stop()
    {
        if (material != null)
            ObjectMaterialManager.Instance?.pushMaterial(material);
        material = null;
    }
}
