/*
 * Sets shader parameters on the current material, singly or as a list, and can return to the
 * shader named at construction. setParameter picks a setter by each entry's type, and the setters
 * do nothing while there is no material. Vectors of two and three numbers are widened and go
 * through setVec4.
 */
namespace Game.Core;

partial class ShaderObject
{
    public string defaultShaderName { get; } = defaultShaderName;

    /// <summary>
    /// Goes back to the name passed to the constructor, whatever shader was set since.
    /// </summary>
    public virtual void reset() => set(defaultShaderName);

    public virtual void update(float dt) { }

    public virtual void setParameter(IEnumerable<ShaderParameters> paras)
    {
        foreach (var para in paras)
        {
            // The declared type must match the boxed value exactly: an int under floatType throws
            // InvalidCastException, and the entries before it stay applied. A type not listed here
            // is skipped.
            switch (para.type)
            {
                case ShaderParameterType.matrixType: SetMatrix(para.name, (Matrix4x4)para.value); break;
                case ShaderParameterType.vec4Type: setVec4(para.name, (Vector4)para.value); break;
                case ShaderParameterType.textureType: SetTexture(para.name, (Texture)para.value); break;
                case ShaderParameterType.vec3Type: setVec3(para.name, (Vector3)para.value); break;
                case ShaderParameterType.colorType: setColor(para.name, (Color)para.value); break;
                case ShaderParameterType.vec2Type: setVec2(para.name, (Vector2)para.value); break;
                case ShaderParameterType.intType: setInt(para.name, (int)para.value); break;
                case ShaderParameterType.floatType: setFloat(para.name, (float)para.value); break;
            }
        }
    }

    public void setColor(string name, Color value) => material?.SetColor(name, value);

    public void setFloat(string name, float value) => material?.SetFloat(name, value);

    public void setInt(string name, int value) => material?.SetInt(name, value);

    /// <summary>
    /// The material takes four numbers, so the rest are filled with zeros: (1, 2) becomes (1, 2, 0,
    /// 0).
    /// </summary>
    public void setVec2(string name, Vector2 value) => setVec4(name, new Vector4(value, 0, 0));

    public void setVec3(string name, Vector3 value) => setVec4(name, new Vector4(value, 0));

    public void setVec4(string name, Vector4 value) => material?.SetVector(name, value);

    public void SetMatrix(string name, Matrix4x4 value) => material?.SetMatrix(name, value);

    public void SetTexture(string name, Texture value) => material?.SetTexture(name, value);
}
