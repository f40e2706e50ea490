/*
 * Offers short ways to the main node, its data and the battle scene's nodes.
 */
using EducationUI;

namespace Game.Battle;

partial class EducationObject
{
    public EducationNode educationNode => mainNode;

    public EducationData educationData => mainNode.mainData;

    public CCNode battleNode => battleScene.container;

    public CCNode uiNode => battleScene.uiNode;
}
