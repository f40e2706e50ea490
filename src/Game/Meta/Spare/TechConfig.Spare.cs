/*
 * Answers true for every tech, whatever its other settings.
 */
namespace Game.Meta;

partial class TechConfig
{
    public bool returnToPool => true;
}
