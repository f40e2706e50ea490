/*
 * Adds a lower-case word as a shared string constant.
 */
namespace Game.Core;

partial class Lowercase
{
    public const string Polygon = "polygon";
}
