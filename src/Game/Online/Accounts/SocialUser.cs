/*
 * Pairs a fixed id and name with a picture that can be replaced later; textures are turned into
 * sprites on the way in.
 */
using Engine.Rendering;

namespace Fernhoof.Online;

/// <summary>A signed-in player.</summary>
public class SocialUser(string id, string name, Texture? profile)
{
    public string id { get; } = id;

    public string name { get; } = name;

    public Sprite? profile { get; private set; } = GraphicHelper.texture2DToSprite(profile);

    public void setProfile(Texture? texture)
    {
        if (Logx.isActive)
            Logx.assert(texture is not null, "texture is null");
        profile = GraphicHelper.texture2DToSprite(texture);
    }
}
