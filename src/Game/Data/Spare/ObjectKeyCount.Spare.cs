/*
 * Derives values from Key and Count; finalCount includes the sum of addition, IntCount leaves it
 * out.
 */
namespace Game.Data;

partial class ObjectKeyCount
{
    public double finalCount => Count + (addition?.Values.Sum() ?? 0);

    public int IntCount => (int)Count;

    public ObjectConfig? objectConfig => ObjectDataHandler.Instance.GetObjectConfig(Key);
}
