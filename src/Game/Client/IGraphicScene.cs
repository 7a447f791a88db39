namespace Fernhoof.Client;

/// <summary>A scene with effects over the picture, which rest at low quality.</summary>
public interface IGraphicScene
{
    void setVolumeGraphicQuality();
}
