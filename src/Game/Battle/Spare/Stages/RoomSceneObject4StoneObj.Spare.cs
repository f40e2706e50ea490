/*
 * Applies the alpha on every set, even when the value is unchanged.
 */
namespace Game.Battle;

partial class RoomSceneObject4StoneObj
{
    public float saAlpha
    {
        get => _saAlpha;
        set
        {
            _saAlpha = value;
            Apply();
        }
    }
}
