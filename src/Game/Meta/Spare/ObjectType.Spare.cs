/*
 * Defines an object type key as a constant that patterns can use.
 */
namespace Game.Meta;

partial class ObjectType
{
    public const string Acc = "acc";
}
