using System.Numerics;
using Game.Data.Configs;

namespace CommonUI;

/// <summary>The layer on which rewards fly to where they are counted.</summary>
// TODO: flying rewards - nothing is shown yet, and every flight is over at once
public partial class LocusAnimationNode
{
    public ObjectNode? CreateObjectNode(Vector2 startPos, ObjectConfig objectData, bool pivotAsAnchor, float scale = 1) => null;

    public ObjectLocusNode? CreateObjectLocusNode(ObjectNode objectNode, Vector2 startPos, Vector2 endPos, bool random, string? locusName) => null;
}
