/*
 * Gives access to the material and shader of the node's renderer; without a renderer, reading
 * gives null and setting does nothing.
 */
namespace Game.UI;

partial class CCNode
{
    /// <summary>Marks a foe's node for its attackers.</summary>
    public bool isFoeNode { get; set; }

    public bool renderExist => render != null;

    public virtual string defaultShaderName => Shader.Sprites;

    public Material? material
    {
        get => render?.Material;
        set
        {
            if (render != null && value != null)
                render.Material = value;
        }
    }

    public Shader? shader => material?.Shader;

    public string? shaderName
    {
        get => shader?.Name;
        set
        {
            if (render == null)
                return;

            // Made at the first change of shader and kept; its material has to be handed to the
            // renderer after each set.
            _shaderObject ??= new CCNodeShaderObject(defaultShaderName);
            _shaderObject.set(value);
            material = _shaderObject.material;
        }
    }

    public void resetShaderObject() => shaderName = defaultShaderName;
}
